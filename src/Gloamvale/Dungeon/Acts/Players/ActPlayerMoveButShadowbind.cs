using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <summary>A step that the player can't take, bound to its place.</summary>
public sealed class ActPlayerMoveButShadowbind(Player player, Dir moveDir) : ActPlayerBase(player)
{
    public override PlayerActRecord ToPlayerActRecord() => new(PlayerActType.MoveButShadowbind, moveDir);

    protected override IEnumerator Run(MainSystem sys)
    {
        sys.Play(SoundEffects.EffectEmptyAction);
        Player.PlayWalk(moveDir);
        yield return sys.MessageFormatWithWait(TermDefinition.DungeonPage.PlayerMoveButShadowbind, Player.Name);
    }
}
