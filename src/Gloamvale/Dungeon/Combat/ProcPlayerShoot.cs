using System.Collections;

namespace InGame;

/// <summary>The player's bow; what the arrow does is decided elsewhere.</summary>
public static class ProcPlayerShoot
{
    public static IEnumerator ShootArrowAnimation(Player player, Loc destinationLoc, bool isHit, Dir arrowDir, int arrowImageId) =>
        throw new NotImplementedException();
}
