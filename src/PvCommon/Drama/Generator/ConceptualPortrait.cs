using System.Numerics;
using GeneratedCommon.Drama;

namespace Pelvane.Drama.Generator;

/// <summary>A place on the stage where one actor stands at a time.</summary>
public sealed class ConceptualPortrait : ConceptualElement
{
    /// <summary>The state of a portrait while its actor speaks.</summary>
    public const string Speaking = "Speaking";

    /// <summary>The state of a portrait while somebody else speaks.</summary>
    public const string Listening = "Listening";

    private readonly Rectangle _place;
    private readonly int _offstageX;
    private readonly string _imageName;

    public ConceptualPortrait(string name, InstructionBuildingContext context, Rectangle place, PortraitAlignment alignment)
        : base(name, context)
    {
        _place = place;
        _offstageX = place.X + (alignment == PortraitAlignment.Left ? -place.Width : place.Width);
        _imageName = name + ".Image";
        Context.AddInstruction(
            new InstructionElementAddition(ElementType.Actor, _imageName),
            new InstructionPosition(_imageName, place.X, place.Y),
            new InstructionSize(_imageName, place.Width, place.Height),
            new InstructionOrder(_imageName, ActorOrderOffset),
            new InstructionOpacity(_imageName, 0),
            new InstructionVisibility(_imageName, false));
    }

    /// <summary>Changes the picture, its face and how it is mirrored, at once. Without a face or effects, those stay.</summary>
    public void Display(string actorPath, string? facialPath, SpriteEffects? effects)
    {
        Context.AddInstruction(new InstructionActorImage(_imageName, actorPath));
        if (effects is not null)
        {
            var axis = (effects.IsFlipHorizontally(), effects.IsFlipVertically()) switch
            {
                (true, false) => Vector3.UnitY,
                (false, true) => Vector3.UnitX,
                _ => Vector3.UnitZ,
            };
            Context.AddInstruction(new InstructionRotation(_imageName, effects == 0 ? 0 : 180, axis));
        }

        if (facialPath is not null)
        {
            Context.AddInstruction(new InstructionState(_imageName, facialPath));
        }
    }

    public void Show(string actorPath, string? facialPath, SpriteEffects? effects, int duration, ActorAnimation animation)
    {
        Context.AddInstruction(new InstructionVisibility(_imageName, true));
        Display(actorPath, facialPath, effects);
        if (animation == ActorAnimation.Slide)
        {
            Context.AddInstruction(
                new InstructionPosition(_imageName, _offstageX, _place.Y),
                new InstructionOpacity(_imageName, 1),
                new InstructionPosition(_imageName, _place.X, _place.Y, duration));
        }
        else
        {
            Context.AddInstruction(new InstructionOpacity(_imageName, 1, animation == ActorAnimation.Fade ? duration : 0));
        }
    }

    public void Hide(int duration, ActorAnimation animation)
    {
        if (animation == ActorAnimation.Slide)
        {
            Context.AddInstruction(new InstructionPosition(_imageName, _offstageX, _place.Y, duration));
        }

        Context.AddInstruction(
            new InstructionOpacity(_imageName, 0, animation == ActorAnimation.Fade ? duration : 0),
            new InstructionPosition(_imageName, _place.X, _place.Y),
            new InstructionVisibility(_imageName, false));
    }

    /// <summary>Brings the actor to the front as the one who speaks.</summary>
    public void Focus() => Context.AddInstruction(new InstructionOrder(_imageName, ActorOrderOffset + 1), new InstructionState(_imageName, Speaking));

    public void Unfocus() => Context.AddInstruction(new InstructionOrder(_imageName, ActorOrderOffset), new InstructionState(_imageName, Listening));
}
