using PvCommon.Common;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>A row of the records menu. Only galleries have a progress.</summary>
public sealed record MemoriesContentModel(string Label, MemoriesDialogResult MemoriesDialogResult, Fraction<int>? Progress = null);
