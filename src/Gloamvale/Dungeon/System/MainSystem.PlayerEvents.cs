using System.Collections;
using Pelvane.Gloamvale;

namespace InGame;

/// <content>What happens to the player.</content>
public sealed partial class MainSystem
{
    public IEnumerator PostPlayerStatusAdded(StatusType statusType) =>
        throw new NotImplementedException();

    public void OnPlayerTrapFired(FieldTrap fieldTrap) =>
        throw new NotImplementedException();

    public IEnumerator ShowAlermIterator() =>
        throw new NotImplementedException();
}
