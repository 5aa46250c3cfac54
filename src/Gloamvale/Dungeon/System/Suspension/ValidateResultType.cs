namespace InGame;

/// <summary>Whether a suspended run can go on.</summary>
public enum ValidateResultType
{
    Success = 0,
    VersionDifference = 1,
    Error = 2,
}
