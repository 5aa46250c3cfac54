using System.Numerics;
using InGame;
using PvCommon;
using PvCommon.Audio;
using Terms = Pelvane.Gloamvale.TermDefinition.ExpeditionProgressDialog;

namespace Pelvane.Gloamvale.Pages.Home;

/// <summary>Shows who is away, and for how much longer. It answers true when the player wants the expedition to end at once.</summary>
public sealed class ExpeditionProgressDialog : ResultDialogBase<ExpeditionProgressDialogModel, bool>, IOpeningSound
{
    private const float PictureHeight = 296;
    private const float MemberSize = 300;

    /// <summary>Half the height of the stage, in pixels of the sprite.</summary>
    private const float StageSize = 60;

    private static readonly TimeSpan CompleteDelay = TimeSpan.FromSeconds(0.8);
    private static readonly Vector3 Feet = new(0, -30, 0);

    private readonly RawImage _memberImage;
    private QuarnObject? _stage;
    private SSCharacter? _member;

    public ExpeditionProgressDialog(DialogFrame frame)
    {
        Show(() => Model.ExpeditionName, name => frame.Title = name);
        var land = ExpeditionPicture.Add(frame.Body, PictureHeight);
        Show(() => Model.ImageId, id => this.ShowLand(land, id));
        _memberImage = land.Object.AddChild("Member", RectTransform.At(Alignment.LowerCenter, MemberSize, MemberSize, 0, -16), new RawImage());
        Show(() => Model.ExpeditionCharacter, ShowMember);
        frame.AddText(Terms.Description, Alignment.UpperCenter);
        var time = frame.AddText(alignment: Alignment.UpperCenter);
        (time.FontSize, time.IsBold, time.Color) = (40, true, Palette.Gold);

        var buttons = frame.AddButtonRow();
        var close = buttons.AddClose(Close);
        var complete = buttons.Add(Terms.Complete, GamePad.ButtonType.A, () => Close(true), ButtonLook.Golden);
        complete.SetInteractable(false);
        Loaded.Subscribe(_ => FireAndForget(AllowAsync(complete)));
        Show(() => Model.ReminderTime, remaining =>
        {
            if (remaining >= TimeSpan.Zero)
            {
                time.Content = string.Format(Terms.RemainderTimeFormat, remaining.Format());
            }
            else if (complete.IsVisible)
            {
                complete.IsVisible = false;
                close.SetLook(ButtonLook.Golden);
                close.UIButton.Select();
            }
        });
    }

    public IPlayList? OpeningSound => null;

    protected override void OnDestroyInternal()
    {
        _member?.Dispose();
        _stage?.Destroy();
        base.OnDestroyInternal();
    }

    /// <summary>The window follows the one that starts the expedition. One press too many there must not use up a shortcut.</summary>
    private async Task AllowAsync(CommonButton complete)
    {
        await TaskHelper.Delay(CompleteDelay, NavigationToken);
        complete.Interactable = true;
    }

    private void ShowMember(ExpeditionCharacter character)
    {
        var (type, imageId) = character.CharacterType switch
        {
            ExpeditionCharacterType.Player => (CharacterType.HomePlayer, character.CharacterMaster!.ImageId),
            ExpeditionCharacterType.Npc1 => (CharacterType.HomeNpc, 0),
            _ => (CharacterType.HomeNpc, 1),
        };
        _stage ??= CharacterStage.Create(_memberImage, StageSize);
        _member?.Dispose();
        _member = SSCharacter.Create(type, imageId, _stage.Transform);
        _member.UpdatePosition(Feet);
        if (type == CharacterType.HomePlayer)
        {
            _member.RemoveWeapon();
            _member.RemoveShield();
        }

        _member.PlayWalk(Dir.SW);
    }
}
