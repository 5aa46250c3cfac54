using System.Collections;
using Pelvane.Gloamvale;

namespace InGame;

/// <content>How bosses die.</content>
public sealed partial class MainSystem
{
    /// <summary>The boss stays on the floor until its scene has played.</summary>
    public void OnBossDied(EnemyMaster master) =>
        throw new NotImplementedException();

    private IEnumerator RunEventBossDied() => throw new NotImplementedException();

    private IEnumerator RunEventDevilDied() => throw new NotImplementedException();
}
