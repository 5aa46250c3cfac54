using System.Collections;
using System.Numerics;

namespace InGame;

/// <summary>Scenes that play between two turns.</summary>
public static class DungeonEvent
{
    public static IEnumerator FocusCamera(Vector3 target, float time) => throw new NotImplementedException();

    public static IEnumerator EncounterBoss(Enemy bossEnemy, Func<int, IEnumerator> playEncounterBossDrama, MainSystem sys) =>
        throw new NotImplementedException();

    public static IEnumerator StartWitchEvent(bool isDevil, MainSystem sys) => throw new NotImplementedException();
}
