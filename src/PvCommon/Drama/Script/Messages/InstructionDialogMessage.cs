using Pelvane.Drama.Player;
using Pelvane.Drama.ViewModels;
using PvCommon;
using PvCommon.Timeline;

namespace Pelvane.Drama;

/// <summary>Types a text. A tap shows all of it at once.</summary>
/// <param name="Name">The message.</param>
/// <param name="Message">The text.</param>
/// <param name="TextDuration">For each letter.</param>
/// <param name="EffectDuration">In which the former text fades, and the new one after it.</param>
public sealed record InstructionDialogMessage(string Name, string Message, int TextDuration = 0, int EffectDuration = 0) : InstructionElement(Name)
{
    protected internal override async Task RunAsync(DramaPlayer player, DramaContext context, CancellationToken ct)
    {
        var message = context.RequireElement<Message>(Name);
        message.IsTyping = true;
        if (EffectDuration == 0)
        {
            await TypeAsync(player, message, ct);
        }
        else
        {
            var (alpha, fade) = (message.TextColor.A, new Duration(EffectDuration));
            await player.RunSkippableAsync(skip => message.TextColor.Fade(0, fade, skip), ct);
            message.TextColor.A = 0;
            (message.Text, message.Rest) = ("", "");
            await player.RunSkippableAsync(skip => Task.WhenAll(message.TextColor.Fade(alpha, fade, skip), TypeAsync(player, message, skip)), ct);
            message.TextColor.A = alpha;
        }

        (message.Text, message.Rest) = (Message, "");
        message.IsTyping = false;
    }

    private Task TypeAsync(DramaPlayer player, Message message, CancellationToken ct)
    {
        if (TextDuration == 0)
        {
            (message.Text, message.Rest) = (Message, "");
            return Task.CompletedTask;
        }

        return player.RunSkippableAsync(
            async skip =>
            {
                for (var length = 0; length < Message.Length && !skip.IsCancellationRequested;)
                {
                    // A tag for colour or size isn't written but takes effect.
                    var tag = Message[length] == '<' ? Message.IndexOf('>', length) : -1;
                    length = Math.Max(length, tag) + 1;
                    (message.Text, message.Rest) = (Message[..length], Message[length..]);
                    await TaskHelper.Delay(TextDuration, skip);
                }
            },
            ct);
    }
}
