namespace Pelvane.Gloamvale;

/// <param name="Ok">Whether the run can be watched.</param>
/// <param name="ErrorMessage">Why not, for the player.</param>
public readonly record struct ReplayDataFileValidationResult(bool Ok, string? ErrorMessage = null);
