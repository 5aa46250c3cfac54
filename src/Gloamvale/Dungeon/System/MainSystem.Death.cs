using System.Collections;
using Pelvane.Gloamvale;

namespace InGame;

/// <content>How the player dies, and sometimes doesn't.</content>
public sealed partial class MainSystem
{
    private IEnumerator StartPlayerDeath()
    {
        GameEnd(DungeonResultType.GameOver);
        yield return Player.ActionDie(Stubs.Nop);
        yield return ResultAdventureAsync();
    }
}
