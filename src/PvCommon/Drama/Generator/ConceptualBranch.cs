namespace Pelvane.Drama.Generator;

/// <summary>Choices as a column of buttons in the middle of a rectangle.</summary>
public sealed class ConceptualBranch(string name, InstructionBuildingContext context, Rectangle rectangle, int itemWidth, int itemHeight, int space)
    : ConceptualElement(name, context)
{
    /// <summary>In which the reader sees what was chosen.</summary>
    private const int FarewellDuration = 200;

    public Rectangle Rectangle { get; } = rectangle;

    public int ItemWidth { get; } = itemWidth;

    public int ItemHeight { get; } = itemHeight;

    /// <summary>Between two buttons.</summary>
    public int Space { get; } = space;

    /// <summary>Lets the reader choose and goes on where the choice leads.</summary>
    public void Branch(IEnumerable<BranchItem> items, int order = BranchOrderOffset) => Branch(null, items, order);

    /// <summary>The same for a choice whose answer is remembered under an id.</summary>
    public void Branch(int? id, IEnumerable<BranchItem> items, int order = BranchOrderOffset)
    {
        var buttons = items.Select((item, i) => (Name: $"{Name}{i + 1}", Item: item)).ToList();
        var x = Rectangle.X + (Rectangle.Width - ItemWidth) / 2;
        var y = Rectangle.Y + (Rectangle.Height - buttons.Count * (ItemHeight + Space) + Space) / 2;
        foreach (var (i, button) in buttons.Index())
        {
            AddButton(button.Name, button.Item, x, y + i * (ItemHeight + Space), order);
        }

        var answers = buttons.Select(static button => new SelectionItemLoadProcedure(button.Name, button.Item.SectionIdentifier, button.Item.BranchId));
        Context.AddInstruction(new InstructionWaitReaction([.. answers]) { Id = id }, new InstructionWait(FarewellDuration));
        Context.AddInstruction([.. buttons.Select(static button => new InstructionElementRemoves(button.Name))]);
        Context.AddInstruction(new InstructionLoadProcedure());
    }

    private void AddButton(string button, BranchItem item, int x, int y, int order) => Context.AddInstruction(
        new InstructionElementAddition(ElementType.Dialog, button),
        new InstructionPosition(button, x, y),
        new InstructionSize(button, ItemWidth, ItemHeight),
        new InstructionOrder(button, order),
        CreateTextMargin(button),
        InstructionFactory.DialogBackground(button, item.BackgroundImage, item.BackgroundColor),
        new InstructionDialogTextColor(button, item.TextColor),
        new InstructionDialogFont(button, item.FontSize),
        new InstructionDialogAlignment(button, item.HorizontalTextAlignment, item.VerticalTextAlignment),
        new InstructionDialogMessage(button, item.Description));
}
