using System.Collections;

namespace InGame;

public sealed class ProcIceball : ProcEffectball
{
    public override IEnumerator Hit(
        Player player, CharacterBase target, Func<CharacterBase, IEnumerator> procDamage, MainSystem sys) =>
        throw new NotImplementedException();
}
