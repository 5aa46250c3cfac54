namespace Quarn;

public enum MoveDirection
{
    Up,
    Right,
    Down,
    Left,
}
