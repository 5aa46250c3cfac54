using System.Collections;

namespace InGame;

/// <summary>A warning that has to be read.</summary>
public sealed class ActPlayerSystemMessage(Player player, string message) : ActPlayerBase(player)
{
    public override PlayerActRecord ToPlayerActRecord() => PlayerActRecord.Discard;

    protected override IEnumerator Run(MainSystem sys)
    {
        sys.Message(MessageManager.MessageSystem(message));
        yield return new WaitForSeconds(1.5f);
    }
}
