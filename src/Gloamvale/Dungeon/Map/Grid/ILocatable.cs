namespace InGame;

/// <summary>Anything that stands on the floor.</summary>
public interface ILocatable
{
    /// <summary>For a 2 × 2 object, its north-west cell.</summary>
    Loc Loc { get; }

    /// <summary>Whether it covers 2 × 2 cells.</summary>
    bool IsQuad { get; }
}
