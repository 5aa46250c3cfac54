namespace InGame;

/// <summary>A turn in which the player can't act.</summary>
public sealed class ActPlayerStay(Player player) : ActPlayerBase(player)
{
    public override PlayerActRecord ToPlayerActRecord() => CreateRecord(PlayerActType.Stay);
}
