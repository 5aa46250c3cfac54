/*
 * Names three kinds of floor, with their numbers fixed explicitly.
 */
namespace InGame;

public enum FloorType
{
    Normal = 0,
    Bottom = 1,
    BeforeBoss = 2,
}
