namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>One step of a ladder of rewards.</summary>
/// <param name="IsAchieved">Whether its gift was received, which comes a little after reaching the step.</param>
/// <param name="RequiredCount">How many finds or tamed monsters it takes.</param>
/// <param name="GiftMaster">What it gives.</param>
public sealed record GalleryRewardSelectionContentModel(bool IsAchieved, int RequiredCount, GiftMaster GiftMaster);
