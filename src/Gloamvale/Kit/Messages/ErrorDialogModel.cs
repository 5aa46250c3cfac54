namespace Pelvane.Gloamvale.Pages;

/// <summary>An error as the player reads it.</summary>
/// <param name="Title">What kind of error it is.</param>
/// <param name="Description">What went wrong, and what to do.</param>
/// <param name="CloseBtnLabel">What closing leads to.</param>
public sealed record ErrorDialogModel(string Title, string Description, string CloseBtnLabel)
{
    /// <summary>Where closing leads to a loss, the label of a second button that answers true and loses nothing.</summary>
    public string? ContinueBtnLabel { get; init; }
}
