using Pelvane.Drama;
using Pelvane.Drama.ViewModels;

namespace Pelvane.Gloamvale;

/// <content>What can happen on the stage.</content>
internal sealed partial class InstructionGenerator
{
    private void Add(DramaAction action)
    {
        var duration = ToMilliseconds(action.Duration ?? _setting.DefaultActionDuration);
        var fadeDuration = ToMilliseconds(action.Duration ?? 0);
        switch (action)
        {
            case DramaActionShowActor show:
                _portraits[show.Alignment].Show(
                    show.Actor.GetPortraitPath(_setting),
                    show.Actor.GetFacialPath(_setting),
                    show.Actor.SpriteEffects,
                    duration,
                    show.Animation ?? _setting.DefaultAnimation);
                break;
            case DramaActionHideActor hide:
                _portraits[hide.Alignment].Hide(duration, hide.Animation ?? _setting.DefaultAnimation);
                break;
            case DramaActionEffectActor change:
                _portraits[change.Alignment].Display(change.Actor.GetPortraitPath(_setting), change.Actor.GetFacialPath(_setting), change.Actor.SpriteEffects);
                break;
            case DramaActionEffectDisplay { Effect: var effect }:
                Add(effect, distance => new InstructionShakeDisplay(distance, duration), opacity => new InstructionFadeDisplay(opacity, duration));
                break;
            case DramaActionMessageWindow { Visibility: { } isVisible }:
                _messageWindow.SetVisibility(isVisible);
                break;
            case DramaActionEffectMessageWindow { Effect: var effect }:
                Add(effect, distance => new InstructionShake(_messageWindow.Name, distance, duration), opacity => new InstructionOpacity(_messageWindow.Name, opacity, duration));
                break;
            case DramaActionBackgroundColor background:
                _context.AddInstruction(new InstructionBackgroundColor(ToColor(background.Color), duration));
                break;
            case DramaActionBackgroundImage background:
                AddBackgroundImage(background.ImageId, duration);
                break;
            case DramaActionPlayMusic music:
                _context.AddInstruction(new InstructionAsync(new InstructionPlayBgm("Musics/" + music.Name, music.LoopCount, music.Volume, fadeDuration)));
                break;
            case DramaActionStopMusic:
                _context.AddInstruction(new InstructionAsync(new InstructionStopBgm(fadeDuration)));
                break;
            case DramaActionPlaySoundEffect sound:
                _context.AddInstruction(new InstructionAsync(new InstructionPlaySound("SoundEffects/" + sound.Name, sound.LoopCount, sound.Volume, fadeDuration)));
                break;
            case DramaActionStopSoundEffect sound:
                _context.AddInstruction(new InstructionAsync(new InstructionStopSound("SoundEffects/" + sound.Name, fadeDuration)));
                break;
            case DramaActionStopAllSoundEffects:
                _context.AddInstruction(new InstructionAsync(new InstructionStopAllSounds(fadeDuration)));
                break;
            case DramaActionExit:
                _context.AddInstruction(new InstructionExit());
                break;
            case DramaActionLoadSection load:
                _context.AddInstruction(new InstructionLoadProcedure(load.SectionIdentifier));
                break;
            case DramaActionBranchSection branch:
                _branch.Branch([.. branch.Items.Select(static item => new Pelvane.Drama.Generator.BranchItem(item.Description, item.SectionIdentifier))]);
                break;
            case DramaActionShowNarration narration:
                _narration.SetBackground($"Narration/{narration.NarrationId ?? 1:D5}", narration.BackgroundColor is { } color ? ToColor(color) : null);
                _narration.Narrate(narration.Messages.Select(static message => message.Message), duration);
                break;
        }
    }

    private void Add(DramaEffect effect, Func<double, Instruction> shake, Func<double, Instruction> fade)
    {
        _context.AddInstruction(effect switch
        {
            DramaEffectShake { Distance: var distance } => shake(distance ?? 1),
            DramaEffectFade { Mode: FadeMode.In } => fade(1),
            DramaEffectFade { Mode: FadeMode.Out } => fade(0),
            DramaEffectFade { Mode: var mode } => throw new ArgumentException($"FadeMode \"{mode}\" is unknown.", nameof(mode)),
            _ => new InstructionNone(),
        });
        if (effect.IsWaitReactionAfterEffect == true)
        {
            _context.AddInstruction(new InstructionWaitReaction());
        }
    }

    /// <summary>The old picture fades before the new one comes.</summary>
    private void AddBackgroundImage(int? imageId, int duration)
    {
        if (imageId is null)
        {
            _context.AddInstruction(new InstructionBackgroundImageOpacity(0, duration), new InstructionBackgroundImage(null));
            return;
        }

        _context.AddInstruction(
            new InstructionBackgroundImageOpacity(0, duration / 2),
            new InstructionBackgroundImage($"Background/{imageId:D5}"),
            new InstructionBackgroundImageOpacity(1, duration / 2));
    }

    private static Color ToColor(GeneratedCommon.CommonTypes.Color color) => new(color.A ?? byte.MaxValue, color.R, color.G, color.B);
}
