using System.Collections;
using PvCommon.Randoms;

namespace InGame;

/// <summary>The player strikes a monster.</summary>
public static class ProcPlayerDirectAttack
{
    public static IEnumerator Run(Player player, Enemy target, MainSystem sys) => throw new NotImplementedException();

    public static IEnumerator Run(
        Player player, Enemy target, bool isAlwaysHit, bool isAlwaysCritical, float damageFactor, MainSystem sys) =>
        throw new NotImplementedException();

    public static IEnumerator RunNoAttackAnimation(
        Player player, Enemy target, float damageFactor, Action<Enemy>? preActionOnHit, MainSystem sys) =>
        throw new NotImplementedException();

    public static IEnumerator RunNoAttackAnimation(
        Player player,
        Enemy target,
        bool isAlwaysHit,
        bool isAlwaysCritical,
        float damageFactor,
        Action<Enemy>? preActionOnHit,
        MainSystem sys) => throw new NotImplementedException();

    public static bool DrawAttackHitProbability(Player player, int playerAttackHitProbability, RandomBase random) =>
        throw new NotImplementedException();

    public static bool DrawCriticalHitProbability(Player player, int playerCriticalHitProbability, RandomBase random) =>
        throw new NotImplementedException();
}
