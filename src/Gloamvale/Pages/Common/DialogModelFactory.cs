using InGame;
using Pelvane.Gloamvale.Pages.Dungeon;

namespace Pelvane.Gloamvale;

/// <summary>Makes what dialogs show.</summary>
public sealed class DialogModelFactory
{
    public EnemyCaptureDialogModel CreateEnemyCapture(bool isTamed, Enemy enemy) => new(isTamed, enemy);

    public ExpeditionResultDialogModel CreateExpeditionResult(Item item, bool isSpecial) => new(item, isSpecial);

    public OneTimeGiftItemDialogModel CreateOneTimeGiftItem(GiftMaster gift) => new(gift);
}
