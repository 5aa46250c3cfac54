using InGame;
using Pelvane.Gloamvale.Pages;
using Pelvane.Gloamvale.Pages.Dungeon;

namespace Pelvane.Gloamvale;

/// <summary>
/// Makes what dialogs show, and hands each model the parts of the game that it needs: callers pass only what they know
/// themselves. Every dialog has its line here.
/// </summary>
public sealed class DialogModelFactory(GameModel game)
{
    public GameModel Game => game;

    public DungeonItemSelectionDialogModel CreateDungeonItemSelection(
        Player player, bool isCrystal, float scrollPosition, bool isEnemyCaptuableDungeon) =>
        new(player, isCrystal, scrollPosition, isEnemyCaptuableDungeon);

    public DungeonTipsDialogModel CreateDungeonTips(TipsMaster master, bool isSuppressible = false, bool isCancellable = false) =>
        new(master, isSuppressible, isCancellable);

    public EnemyCaptureDialogModel CreateEnemyCapture(bool isTamed, Enemy enemy) => new(isTamed, enemy);

    public ErrorDialogModel CreateError(string title, string description, string closeBtnLabel) => new(title, description, closeBtnLabel);

    public ExpeditionResultDialogModel CreateExpeditionResult(Item item, bool isSpecial) => new(item, isSpecial);

    public OneTimeGiftItemDialogModel CreateOneTimeGiftItem(GiftMaster gift) => new(gift);
}
