using System.Collections;

namespace InGame;

/// <content>How the player dies, and sometimes doesn't.</content>
public sealed partial class MainSystem
{
    private IEnumerator StartPlayerDeath() => throw new NotImplementedException();
}
