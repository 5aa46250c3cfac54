using Pelvane.Drama.PrimitiveTypes;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama.Generator;

/// <summary>Choices as a column of buttons in the middle of a place.</summary>
/// <param name="name">Its name.</param>
/// <param name="context">Takes the steps.</param>
/// <param name="place">Where the column stands.</param>
public sealed class ConceptualBranch(string name, InstructionBuildingContext context, Rectangle place) : ConceptualElement(name, context)
{
    /// <summary>In which the reader sees what was chosen.</summary>
    private const int FarewellDuration = 200;

    public required int ItemWidth { get; init; }

    public required int ItemHeight { get; init; }

    /// <summary>Between two buttons.</summary>
    public required int Space { get; init; }

    public required string BackgroundImage { get; init; }

    public required Color TextColor { get; init; }

    public required int FontSize { get; init; }

    /// <summary>Lets the reader choose and goes on where the choice leads.</summary>
    public void Branch(IReadOnlyList<BranchItem> items)
    {
        var x = place.X + (place.Width - ItemWidth) / 2;
        var y = place.Y + (place.Height - items.Count * (ItemHeight + Space) + Space) / 2;
        for (var i = 0; i < items.Count; i++)
        {
            AddButton(GetName(i), items[i].Description, x, y + i * (ItemHeight + Space));
        }

        Context.AddInstruction(new InstructionWaitReaction([.. items.Select((item, i) => new SelectionItem(GetName(i), item.SectionIdentifier))]));
        Context.AddInstruction(new InstructionWait(FarewellDuration));
        Context.AddInstruction([.. items.Select((_, i) => new InstructionElementRemoves(GetName(i)))]);
        Context.AddInstruction(new InstructionLoadProcedure());
    }

    private string GetName(int index) => $"{Name}{index + 1}";

    private void AddButton(string button, string label, int x, int y) => Context.AddInstruction(
        new InstructionElementAddition(ElementType.Dialog, button),
        new InstructionPosition(button, x, y),
        new InstructionSize(button, ItemWidth, ItemHeight),
        new InstructionOrder(button, BranchOrderOffset),
        new InstructionDialogBackground(button, BackgroundImage, Color.White),
        new InstructionDialogTextColor(button, TextColor),
        new InstructionDialogFont(button, FontSize),
        new InstructionDialogAlignment(button, HorizontalAlignment.Center, VerticalAlignment.Center),
        new InstructionDialogMessage(button, label));
}
