namespace InGame;

public enum StealResultType
{
    Success = 0,
    Failure = 1,
    BaggageFull = 2,
    NoItem = 3,
}
