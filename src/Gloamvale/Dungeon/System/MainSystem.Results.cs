using System.Collections;
using Pelvane.Gloamvale;

namespace InGame;

/// <content>The end of a run.</content>
public sealed partial class MainSystem
{
    public IEnumerator ShowExpeditionResultDialogIterator(Item item, bool isSpecial) =>
        throw new NotImplementedException();
}
