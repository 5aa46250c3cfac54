using Pelvane.Drama.PrimitiveTypes;
using Pelvane.Gloamvale.ResourceModel;
using Choice = Pelvane.Drama.Generator.BranchItem;
using Color = Pelvane.Drama.ViewModels.Color;

namespace Pelvane.Gloamvale;

/// <content>What can happen on the stage.</content>
public sealed partial class InstructionGeneratorImpl
{
    private void Add(DramaAction action)
    {
        var duration = action.GetActionDuration(setting.DefaultActionDuration);
        var fadeDuration = action.GetActionDuration(0);
        switch (action)
        {
            case DramaActionShowActor { Actor: var actor } show:
                Context.RequirePortrait(show.Alignment).Show(
                    actor.GetPortraitPath(setting), actor.GetFacialPath(setting), actor.SpriteEffects, duration, show.Animation ?? setting.DefaultAnimation);
                break;
            case DramaActionHideActor hide:
                Context.RequirePortrait(hide.Alignment).Hide(duration, hide.Animation ?? setting.DefaultAnimation);
                break;
            case DramaActionEffectActor { Actor: var actor } change:
                Context.RequirePortrait(change.Alignment).Display(actor.GetPortraitPath(setting), actor.GetFacialPath(setting), actor.SpriteEffects);
                break;
            case DramaActionEffectDisplay { Effect: var effect }:
                Add(effect, duration, Context.ShakeDisplay, Context.FadeDisplay);
                break;
            case DramaActionMessageWindow { Visibility: { } isVisible }:
                Context.MessageWindow.SetVisibility(isVisible);
                break;
            case DramaActionEffectMessageWindow { Effect: var effect }:
                Add(effect, duration, Context.MessageWindow.Shake, Context.MessageWindow.Fade);
                break;
            case DramaActionBackgroundColor background:
                Context.SetBackgroundColor(ToColor(background.Color), duration);
                break;
            case DramaActionBackgroundImage { ImageId: var id }:
                Context.SetBackgroundImage(id is null ? null : $"Background/{id:D5}", duration);
                break;
            case DramaActionPlayMusic music:
                Context.PlayMusic(Musics.RootPath + music.Name, music.LoopCount, music.Volume ?? Musics.Volume, fadeDuration);
                break;
            case DramaActionStopMusic:
                Context.StopMusic(fadeDuration);
                break;
            case DramaActionPlaySoundEffect sound:
                Context.PlaySound(SoundEffects.RootPath + sound.Name, sound.LoopCount, sound.Volume ?? SoundEffects.Volume, fadeDuration);
                break;
            case DramaActionStopSoundEffect sound:
                Context.StopSound(SoundEffects.RootPath + sound.Name, fadeDuration);
                break;
            case DramaActionStopAllSoundEffects:
                Context.StopAllSounds(fadeDuration);
                break;
            case DramaActionExit:
                Context.Exit();
                break;
            case DramaActionLoadSection load:
                Context.LoadSection(load.SectionIdentifier);
                break;
            case DramaActionBranchSection branch:
                Context.Branch.Branch(branch.Items.Select(ToChoice));
                break;
            case DramaActionShowNarration narration:
                Context.Narration.SetBackground($"Narration/{narration.NarrationId ?? 1:D5}", narration.BackgroundColor is { } color ? ToColor(color) : null);
                Context.Narration.Narrate(narration.Messages.Select(static message => message.Message), 0, duration);
                break;
        }
    }

    private Choice ToChoice(BranchItem item) => new(item.Description, item.SectionIdentifier)
    {
        FontSize = GetFontSize(null),
        TextColor = Cream,
        BackgroundImage = DramaTemplates.Choice,
        BackgroundColor = Color.White,
        HorizontalTextAlignment = HorizontalAlignment.Center,
        VerticalTextAlignment = VerticalAlignment.Center,
    };

    private static void Add(DramaEffect effect, int duration, Action<double, bool, int> shake, Action<double, bool, int> fade)
    {
        var waitsForTap = effect.IsWaitReactionAfterEffect == true;
        if (effect is DramaEffectShake { Distance: var distance })
        {
            shake(distance ?? 1, waitsForTap, duration);
        }
        else if (effect is DramaEffectFade { Mode: var mode })
        {
            fade(ToOpacity(mode), waitsForTap, duration);
        }
    }

    private static double ToOpacity(FadeMode mode) => mode switch
    {
        FadeMode.In => 1,
        FadeMode.Out => 0,
        _ => throw new ArgumentException($"FadeMode \"{mode}\" is unknown.", nameof(mode)),
    };

    private static Color ToColor(GeneratedCommon.CommonTypes.Color color) => new(color.A ?? byte.MaxValue, color.R, color.G, color.B);
}
