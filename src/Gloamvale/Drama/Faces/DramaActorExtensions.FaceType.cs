namespace Pelvane.Gloamvale;

public static partial class DramaActorExtensions
{
    public enum FaceType
    {
        None = 0,
        Normal = 1,
        Smile = 2,
        Anger = 3,
        Gag = 4,
        Cry = 5,
        Surprise = 6,
        Pain = 7,
        Puzzle = 8,
        Happiness = 9,
    }
}
