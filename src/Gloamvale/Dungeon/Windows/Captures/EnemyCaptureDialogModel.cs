using InGame;

namespace Pelvane.Gloamvale.Pages.Dungeon;

/// <param name="IsTamed">Whether it is the first of its kind.</param>
/// <param name="Enemy">Who follows the player home.</param>
public sealed record EnemyCaptureDialogModel(bool IsTamed, Enemy Enemy);
