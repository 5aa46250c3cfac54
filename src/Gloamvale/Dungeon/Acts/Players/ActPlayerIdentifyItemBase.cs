using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>Reads a scroll that says what another item is.</summary>
public abstract class ActPlayerIdentifyItemBase : ActPlayerUseItemBase
{
    protected ActPlayerIdentifyItemBase(Player player, DungeonItem useItem)
        : base(player)
    {
        UseItem = useItem;
        player.ClearSealing(useItem.Type.ToSealType());
    }

    protected DungeonItem UseItem { get; }

    protected IEnumerator Identify(DungeonItem targetItem, MainSystem sys)
    {
        sys.Msg.UseItem(UseItem);
        sys.Play(SoundEffects.PlayerMagic);
        yield return Anim_UseItem(UseItem, isForceTurnAroundFront: false);
        var alias = targetItem.DisplayNameWithColor;
        sys.Play(SoundEffects.EffectGoodness2);
        Player.IdentifyItemDirectly(targetItem);
        Player.IdentifyItemDirectly(UseItem);
        sys.Msg.IdentifyItem(alias, targetItem);
        yield return new WaitForSeconds(1);
    }
}
