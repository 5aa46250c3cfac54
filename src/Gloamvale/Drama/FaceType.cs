namespace Pelvane.Gloamvale;

/// <summary>The moods that every portrait can show.</summary>
public enum FaceType
{
    None,
    Normal,
    Smile,
    Anger,
    Gag,
    Cry,
    Surprise,
    Pain,
    Puzzle,
    Happiness,
}
