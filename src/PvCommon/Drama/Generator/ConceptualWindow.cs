using Pelvane.Drama.PrimitiveTypes;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Drama.Generator;

/// <summary>A window with text.</summary>
/// <param name="name">Its name.</param>
/// <param name="dialogName">The name of the element that shows the text.</param>
/// <param name="context">Takes the steps.</param>
public abstract class ConceptualWindow(string name, string dialogName, InstructionBuildingContext context) : ConceptualElement(name, context)
{
    protected string DialogName { get; } = dialogName;

    public void SetFont(int fontSize) => Context.AddInstruction(new InstructionDialogFont(DialogName, fontSize));

    public void SetTextColor(Color color) => Context.AddInstruction(new InstructionDialogTextColor(DialogName, color));

    public void SetTextAlignment(HorizontalAlignment horizontal, VerticalAlignment vertical) =>
        Context.AddInstruction(new InstructionDialogAlignment(DialogName, horizontal, vertical));

    public void SetBackground(string? image, Color? color) => Context.AddInstruction(new InstructionDialogBackground(DialogName, image, color));
}
