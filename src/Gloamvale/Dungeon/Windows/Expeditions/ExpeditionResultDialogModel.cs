namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>What an expedition has found.</summary>
public sealed record ExpeditionResultDialogModel(Item RewardItem, ResultType ResultType);
