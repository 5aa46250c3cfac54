using System.Collections;

namespace InGame;

#pragma warning disable CS9113 // The fire reads it; it is being written.
/// <param name="effectLevel">0 burns small, anything else large.</param>
public sealed class ProcFireball(int effectLevel) : ProcEffectball
{
    /// <summary>Throws it to the wall, through everybody; the caller deals the damage.</summary>
    public IEnumerator ShootThroughAnimation(Player player, MainSystem sys) => throw new NotImplementedException();

    public override IEnumerator Hit(
        Player player, CharacterBase target, Func<CharacterBase, IEnumerator> procDamage, MainSystem sys) =>
        throw new NotImplementedException();
}
