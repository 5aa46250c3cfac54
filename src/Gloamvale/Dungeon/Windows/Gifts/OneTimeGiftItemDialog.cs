using Pelvane.Gloamvale.ResourceModel;
using PvCommon.Audio;

namespace Pelvane.Gloamvale.Pages;

/// <summary>Hands over a gift, with a word from who gives it.</summary>
public sealed class OneTimeGiftItemDialog : DialogBase<OneTimeGiftItemDialogModel>, IOpeningSound
{
    private const int GiftMaxDisplayCount = 4;
    private const float HeadSize = 168;

    public OneTimeGiftItemDialog(DialogFrame frame)
    {
        frame.IsTriumph = true;
        Show(() => Model.Name, name => frame.Title = name);
        var speech = frame.Body.AddChild("Speech", new RectTransform(), new HorizontalLayoutGroup
        {
            Spacing = 24,
            ChildAlignment = Alignment.MiddleLeft,
            FillsAcross = false,
        }).Object;
        var portrait = ActorHead.AddTo(speech, HeadSize);
        var message = speech.AddChild("Message", new RectTransform(), new Text { LineSpacing = 1.1f, AvoidsStubs = true });
        message.Object.AddComponent(new LayoutElement { Width = new LayoutSize(0, 0, 1) });
        Show(() => Model, model => portrait.Show(model.ActorPath, (DramaActorExtensions.FaceType)(model.GuideInfo.Actor!.FacialId ?? 0)));
        Show(() => Model.GuideInfo.Message, message);

        var list = frame.AddItems(static row => new GiftItemContent(row));
        Show(() => Model.Items.Take(GiftMaxDisplayCount).ToArray(), items => list.DataContext = items);
        var whereabouts = frame.AddHeading(TermDefinition.OneTimeGiftItemDialog.InStorehouse);
        whereabouts.Alignment = Alignment.UpperCenter;
        Show(() => Model.FillsStorehouse, isShown => whereabouts.Object.ActiveSelf = isShown);
        var receive = frame.AddCloseButton(Close, TermDefinition.OneTimeGiftItemDialog.Receive, ButtonLook.Golden);
        receive.Sound = SoundEffects.SystemOk;
        HoldBack(receive.UIButton);
    }

    public IPlayList OpeningSound => SoundEffects.PlayerLevelUp;
}
