using System.Numerics;

namespace InGame;

/// <summary>Shows where the player turns to, and which cells lie ahead.</summary>
public sealed class DirectionGuideView : IDisposable
{
    public void Show(Vector3 characterPosition, Dir dir, Loc loc, Floor floor) => throw new NotImplementedException();

    public void Hide() => throw new NotImplementedException();

    public void Dispose()
    {
    }
}
