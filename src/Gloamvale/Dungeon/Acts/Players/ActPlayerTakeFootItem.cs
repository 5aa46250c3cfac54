namespace InGame;

public sealed class ActPlayerTakeFootItem(Player player, FieldItemContentModel fieldItem) : ActPlayerBase(player)
{
    public override PlayerActRecord ToPlayerActRecord() => CreateRecord(PlayerActType.TakeFootItem);

    protected override void OnFinished(MainSystem sys)
    {
        base.OnFinished(sys);
        TakeFieldItem(fieldItem, sys);
    }
}
