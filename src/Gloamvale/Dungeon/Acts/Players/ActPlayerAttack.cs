using System.Collections;

namespace InGame;

public sealed class ActPlayerAttack(Player player, Enemy target) : ActPlayerBase(player)
{
    public override bool IsInvalid() => target.Hp < 1;

    public override PlayerActRecord ToPlayerActRecord() => CreateRecord(PlayerActType.Attack);

    protected override IEnumerator Run(MainSystem sys) => ProcPlayerDirectAttack.Run(Player, target, sys);
}
