using System.Numerics;
using GeneratedCommon.Drama;

namespace Pelvane.Drama.Generator;

/// <summary>A place on the stage where one actor stands at a time.</summary>
public sealed class ConceptualPortrait : ConceptualElement
{
    public ConceptualPortrait(string name, InstructionBuildingContext context, Rectangle rectangle, PortraitAlignment alignment, int order = ActorOrderOffset)
        : base(name, context)
    {
        (Rectangle, Alignment, Order) = (rectangle, alignment, order);
        Context.AddInstruction(
            new InstructionElementAddition(ElementType.Actor, ImageName),
            new InstructionPosition(ImageName, rectangle.X, rectangle.Y),
            new InstructionSize(ImageName, rectangle.Width, rectangle.Height),
            new InstructionOrder(ImageName, order),
            new InstructionOpacity(ImageName, 0),
            new InstructionVisibility(ImageName, false));
    }

    public Rectangle Rectangle { get; }

    public PortraitAlignment Alignment { get; }

    public int Order { get; }

    public string ImageName => Name + ".Image";

    protected override string ElementName => ImageName;

    private int OffstageX => Rectangle.X + (Alignment == PortraitAlignment.Left ? -Rectangle.Width : Rectangle.Width);

    /// <summary>Changes the picture, its state and how it is mirrored, at once. Without a state or effects, those stay.</summary>
    public void Display(string imagePath, string? state, SpriteEffects? effects) => Display(imagePath, state, null, effects);

    /// <inheritdoc cref="Display(string, string, SpriteEffects?)"/>
    public void Display(string imagePath, string? state, object? stateParamater, SpriteEffects? effects)
    {
        Context.AddInstruction(new InstructionActorImage(ImageName, imagePath));
        if (effects is not null)
        {
            var axis = (effects.IsFlipHorizontally(), effects.IsFlipVertically()) switch
            {
                (true, false) => Vector3.UnitY,
                (false, true) => Vector3.UnitX,
                _ => Vector3.UnitZ,
            };
            Context.AddInstruction(new InstructionRotation(ImageName, effects == 0 ? 0 : 180, axis));
        }

        if (!string.IsNullOrEmpty(state))
        {
            Context.AddInstruction(new InstructionState(ImageName, state, stateParamater));
        }
    }

    public void Show(string actorPath, string? facialPath, SpriteEffects? effects = null, int? duration = null, ActorAnimation animation = ActorAnimation.None) =>
        Show(actorPath, facialPath, null, effects, duration, animation);

    public void Show(
        string actorPath, string? facialPath, object? stateParamater, SpriteEffects? effects = null, int? duration = null, ActorAnimation animation = ActorAnimation.None)
    {
        SetVisibility(true);
        Display(actorPath, facialPath, stateParamater, effects);
        if (animation == ActorAnimation.Slide)
        {
            Context.AddInstruction(
                new InstructionPosition(ImageName, OffstageX, Rectangle.Y),
                new InstructionOpacity(ImageName, 1),
                new InstructionPosition(ImageName, Rectangle.X, Rectangle.Y, duration ?? 0));
        }
        else
        {
            Context.AddInstruction(new InstructionOpacity(ImageName, 1, animation == ActorAnimation.Fade ? duration ?? 0 : 0));
        }
    }

    public void Hide(int? duration = null, ActorAnimation animation = ActorAnimation.None)
    {
        if (animation == ActorAnimation.Slide)
        {
            Context.AddInstruction(new InstructionPosition(ImageName, OffstageX, Rectangle.Y, duration ?? 0));
        }

        Context.AddInstruction(
            new InstructionOpacity(ImageName, 0, animation == ActorAnimation.Fade ? duration ?? 0 : 0),
            new InstructionPosition(ImageName, Rectangle.X, Rectangle.Y),
            new InstructionVisibility(ImageName, false));
    }

    /// <summary>The step that brings the actor to the front as the one who speaks.</summary>
    public Instruction Focus() => new InstructionOrder(ImageName, Order + 1);

    public Instruction Unfocus() => new InstructionOrder(ImageName, Order);
}
