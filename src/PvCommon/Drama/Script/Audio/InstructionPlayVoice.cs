using Pelvane.Drama.Player;
using Pelvane.Drama.ViewModels;
using PvCommon.Audio;

namespace Pelvane.Drama;

/// <summary>Plays a voice once, and lets the view of the element with the name follow it. It ends with the voice.</summary>
public sealed record InstructionPlayVoice(string Audio, string? Name = null) : Instruction
{
    protected internal override Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct)
    {
        var voice = player.AudioPlayer.Play(Audio, AudioCategories.SoundEffect, loopCount: 1, volume: 1, fadeDuration: 0, ct);
        if (!string.IsNullOrEmpty(Name))
        {
            player.ElementVariableCallback?.Send(context.GetElement<Element>(Name), voice);
        }

        return voice.Task;
    }
}
