using InGame;

namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <summary>With what a run begins or goes on.</summary>
/// <param name="ReplayManager">Records it.</param>
/// <param name="SaveDataVersion">The rules by which the run began.</param>
internal sealed record RunSetup(ReplayManager ReplayManager, int SaveDataVersion);
