using System.Collections;
using System.Numerics;

namespace InGame;

/// <summary>A ball of magic that the player throws along a line.</summary>
public abstract class ProcEffectball
{
    /// <summary>Throws it at the first monster in a line, which it damages as the caller says; else it ends at the wall.</summary>
    public IEnumerator Shoot(Player player, Dir effectDir, Func<CharacterBase, IEnumerator> procDamage, MainSystem sys) =>
        throw new NotImplementedException();

    /// <summary>Only the flight.</summary>
    public IEnumerator ShootAnimation(Vector3 start, Vector3 end, Dir dir) => throw new NotImplementedException();

    /// <summary>What happens on arrival.</summary>
    public abstract IEnumerator Hit(
        Player player, CharacterBase target, Func<CharacterBase, IEnumerator> procDamage, MainSystem sys);

    protected static (Vector3 Start, Vector3 End) GetEndPositions(Vector3 src, Vector3 dst, Dir dir) =>
        throw new NotImplementedException();
}
