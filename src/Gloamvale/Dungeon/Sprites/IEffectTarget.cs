using System.Numerics;

namespace InGame;

/// <summary>Somebody over whom effects and numbers appear.</summary>
public interface IEffectTarget
{
    /// <summary>Whether it covers 2 × 2 cells.</summary>
    bool IsQuad { get; }

    /// <summary>Its place on the floor; setting it moves the sprite.</summary>
    Vector3 Position { get; set; }

    /// <summary>Where its sprite is drawn.</summary>
    Vector3 ActualPosition { get; }

    /// <summary>Where numbers jump up.</summary>
    Vector3 PopupPosition { get; }

    /// <summary>The hero's numbers are set apart from those that he deals.</summary>
    bool IsHero { get; }
}
