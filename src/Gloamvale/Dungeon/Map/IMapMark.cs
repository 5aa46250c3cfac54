namespace InGame;

/// <summary>A thing on the floor that the minimap shows once the player sees it.</summary>
public interface IMapMark : ILocatable
{
    bool Visible { get; }
}
