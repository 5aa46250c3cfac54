namespace Quarn;

/// <summary>Told when the player points in a direction while this element is selected.</summary>
public interface IMoveHandler
{
    void OnMove(MoveDirection direction);
}
