using System.Collections;
using System.Numerics;
using InGame;
using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale.UI;

/// <summary>Shows the dungeon's sprite of a character in a window, with what it wears. It stands on a stage of its own.</summary>
public sealed class RenderCharacterView : CommonView
{
    /// <summary>Half the height of the stage, in pixels of the sprite. There is room for a tall hat.</summary>
    private const float StageSize = 64;

    /// <summary>From the middle of the stage to the feet.</summary>
    private static readonly Vector3 Standing = new(0, -28, 0);

    /// <summary>Who has fallen lies to the right of the feet.</summary>
    private static readonly Vector3 Lying = new(-9, -12, 0);

    private readonly RawImage _characterRenderRawImage;
    private readonly bool _turnEnabled;
    private QuarnObject? _stage;
    private QuarnObject? _touch;
    private SSCharacter? _character;

    /// <param name="image">Shows the stage.</param>
    /// <param name="turnEnabled">Whether the player may turn the character by dragging over it.</param>
    public RenderCharacterView(RawImage image, bool turnEnabled = false)
    {
        (_characterRenderRawImage, _turnEnabled) = (image, turnEnabled);
        Show(() => Model, SetBindingThis);
        Show(() => Model.EquipedWeapon, SetEquipedWeapon);
        Show(() => Model.EquipedShield, SetEquipedShield);
        Show(() => Model.EquipedHeadgear, SetEquipedHeadgear);
    }

    private RenderCharacterViewModel Model => (RenderCharacterViewModel)DataContext!;

    /// <summary>Adds a dark square with the view to a layout.</summary>
    public static RenderCharacterView AddTo(QuarnObject parent, float size, bool turnEnabled = false)
    {
        var square = parent.AddSquare("Picture", size, new Panel { Color = Palette.Ink, Radius = 12 }).Object;
        return square.AddComponent(new RenderCharacterView(square.AddChild("Character", RectTransform.Fill(new Edges(6)), new RawImage()), turnEnabled));
    }

    public void SetEquipedWeapon(ItemMaster? item) => Wear(item, id => _character?.EquipWeapon(id), () => _character?.RemoveWeapon());

    public void SetEquipedShield(ItemMaster? item) => Wear(item, id => _character?.EquipShield(id), () => _character?.RemoveShield());

    public void SetEquipedHeadgear(ItemMaster? item) => Wear(item, id => _character?.EquipHeadgear(id), () => _character?.RemoveHeadgear());

    /// <summary>Starts what the character does first: rejoice, fall or walk about.</summary>
    public void SetCharacterState(RenderCharacterViewModel model)
    {
        if (_character is not null && CreateRoutine(model.CharacterState, _character) is { } routine)
        {
            StartRoutine(routine);
        }
    }

    /// <summary>Shows nobody until the next model comes.</summary>
    public void HideCharacter()
    {
        _touch?.Destroy();
        _touch = null;
        _character?.Dispose();
        _character = null;
        _characterRenderRawImage.Object.ActiveSelf = false;
    }

    protected override void OnDestroyInternal()
    {
        _character?.Dispose();
        _stage?.Destroy();
        base.OnDestroyInternal();
    }

    private void SetBindingThis(RenderCharacterViewModel model)
    {
        _stage ??= CharacterStage.Create(_characterRenderRawImage, StageSize);
        HideCharacter();
        _character = SSCharacter.Create(CharacterType.HomePlayer, model.CharacterImageId, _stage.Transform);
        _character.UpdatePosition(model.CharacterState == InitialRenderCharacterState.Die ? Lying : Standing);
        if (_turnEnabled)
        {
            // Each character hears its own drags only.
            _touch = _characterRenderRawImage.Object.AddChild("Touch", RectTransform.Fill(), new Image { Color = Color.Clear }).Object;
            _ = new TurnCharacter(_character, _touch);
        }

        _characterRenderRawImage.Object.ActiveSelf = true;
        SetCharacterState(model);
    }

    private static void Wear(ItemMaster? item, Action<int> equip, Action remove)
    {
        if (item is null)
        {
            remove();
        }
        else
        {
            equip(item.ImageId);
        }
    }

    private static IEnumerator? CreateRoutine(InitialRenderCharacterState state, SSCharacter character) => state switch
    {
        InitialRenderCharacterState.Joy => PlayJoy(character),
        InitialRenderCharacterState.Die => PlayDeath(character),
        InitialRenderCharacterState.Move => PlayIdle(character),
        _ => null,
    };

    private static IEnumerator PlayJoy(SSCharacter character)
    {
        character.PlayJoy1();
        yield break;
    }

    private static IEnumerator PlayDeath(SSCharacter character)
    {
        character.PlayDie0();
        while (!character.IsDisposed && character.IsAnimarionRunning)
        {
            yield return null;
        }

        if (!character.IsDisposed)
        {
            character.PlayDie1();
        }
    }

    /// <summary>Only looks nice, so it draws from a source of its own.</summary>
    private static IEnumerator PlayIdle(SSCharacter character)
    {
        const int StepsUntilMeal = 10;
        const int StepsUntilSleep = 20;
        yield return new WaitForSeconds(3);
        var random = new Random();
        var dir = Dir.S;
        var turn = random.Next(100) < 50 ? 1 : -1;
        for (var step = 0; ; step++)
        {
            yield return new WaitForSeconds(random.Next(3) + 1);
            if (character.IsDisposed)
            {
                yield break;
            }

            if (step == StepsUntilSleep)
            {
                character.PlaySleep();
                yield break;
            }

            if (step == StepsUntilMeal)
            {
                character.PlayEat();
                dir = Dir.S;
            }
            else if (random.Next(100) <= 19)
            {
                character.PlayAttack(dir);
            }
            else
            {
                turn = random.Next(100) <= 39 ? -turn : turn;
                dir = (Dir)(((int)dir + turn + 8) % 8);
                character.PlayWalk(dir);
                continue;
            }

            while (!character.IsDisposed && character.IsAnimarionRunning)
            {
                yield return null;
            }

            if (!character.IsDisposed)
            {
                character.PlayWalk(dir);
            }
        }
    }
}
