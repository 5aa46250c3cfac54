namespace InGame;

/// <summary>Whoever moves over the floor.</summary>
public interface IWalker : ILocatable
{
    bool CanMoveWater { get; }
}
