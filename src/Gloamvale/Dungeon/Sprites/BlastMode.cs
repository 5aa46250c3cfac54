namespace InGame;

/// <summary>How far a bomber's fuse has burnt.</summary>
public enum BlastMode
{
    None = 0,
    Silent = 1,
    Active = 2,
    Alert = 3,
}
