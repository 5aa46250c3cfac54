using System.Collections;
using System.Numerics;
using InGame;
using Pelvane.Gloamvale.ResourceModel;

namespace Pelvane.Gloamvale;

/// <summary>
/// A monster that waits, attacks now and then, and falls asleep when nothing happens. A click nudges it, a drag turns it. It
/// needs a <see cref="RawImage"/>.
/// </summary>
public sealed class MonsterStage : CommonButton
{
    private const int AttacksUntilSleep = 10;

    /// <summary>Half the height of what is seen, in pixels of the sprite.</summary>
    private const float Room = 58;
    private const float RoomForLarge = 96;

    private static readonly Random Random = new();

    private QuarnObject? _stage;
    private QuarnObject? _touch;
    private SSCharacter? _monster;
    private TurnCharacter _turn = null!;
    private Routine? _life;

    public MonsterStage() => Sound = SoundEffects.EnemyDamage;

    /// <summary>Replaces the monster.</summary>
    public void CreateSSCharacter(EnemyMaster master)
    {
        Clear();
        var image = Object.GetComponent<RawImage>()!;
        var room = master.IsQuad ? RoomForLarge : Room;
        _stage = CharacterStage.Create(image, room);
        _monster = SSCharacter.Create(CharacterType.HomeEnemy, master.ImageId, _stage.Transform);
        _monster.UpdatePosition(new Vector3(0, -room / 5, 0));
        _monster.OnStatusAdded(StatusType.Sleep);
        _monster.DeactivateStatusIcon();
        _monster.PlayWalk(Dir.S);

        // Each monster hears its own drags only.
        _touch = Object.AddChild("Touch", RectTransform.Fill(), new Image { Color = Color.Clear }).Object;
        _turn = new TurnCharacter(_monster, _touch);
        Live(Wait(_monster));
    }

    protected override void AwakeInternal()
    {
        Object.AddComponent(new Button { Transition = Transition.None });
        base.AwakeInternal();
        UIButton.Clicked += () => Live(Nudge(_monster!));
    }

    protected override void OnDestroyInternal()
    {
        Clear();
        base.OnDestroyInternal();
    }

    private void Clear()
    {
        _life?.Stop();
        _touch?.Destroy();
        _monster?.Dispose();
        _stage?.Destroy();
    }

    private void Live(IEnumerator life)
    {
        _life?.Stop();
        _life = StartRoutine(life);
    }

    private IEnumerator Wait(SSCharacter monster)
    {
        for (var attacks = 0; attacks < AttacksUntilSleep; attacks++)
        {
            yield return new WaitForSeconds(Random.Next(3, 5));
            monster.PlayAttack(_turn.Dir);
            yield return End(monster);
            monster.PlayWalk(_turn.Dir);
        }

        _turn.ResetDir();
        monster.ActivateStatusIcon();
        monster.PlaySleep();
    }

    private IEnumerator Nudge(SSCharacter monster)
    {
        monster.DeactivateStatusIcon();
        monster.PlayDamage(_turn.Dir);
        yield return End(monster);
        monster.PlayWalk(_turn.Dir);
        yield return Wait(monster);
    }

    private static IEnumerator End(SSCharacter monster)
    {
        while (monster.IsAnimarionRunning)
        {
            yield return null;
        }
    }
}
