/*
 * Numbers three ways to move, with Walking as the default value.
 */
namespace InGame;

public enum WalkingMode
{
    Walking = 0,
    Dash = 1,
    Stepping = 2,
}
