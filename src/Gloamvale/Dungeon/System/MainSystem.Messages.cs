using System.Collections;
using Pelvane.Gloamvale.ResourceModel;

namespace InGame;

/// <content>Words, sounds and waits that acts and skills share.</content>
public sealed partial class MainSystem
{
    private const float MessageLogWaitTime = 0.48f;
    private const float EffectMessageWaitTime = 0.8f;

    public void Message(string message) => Msg.Message(message);

    /// <summary>Writes nothing when the format doesn't fit: a translation's mistake must not stop the run.</summary>
    public void MessageFormat(string format, params object?[] args)
    {
        try
        {
            Message(string.Format(format, args));
        }
        catch (FormatException exception)
        {
            Log.Warning($"A message was left out, since its format needs other arguments: {exception.Message}");
        }
    }

    public IEnumerator MessageWithWait(string message)
    {
        Message(message);
        yield return new WaitForSeconds(MessageLogWaitTime);
    }

    public IEnumerator MessageFormatWithWait(string format, params object?[] args)
    {
        MessageFormat(format, args);
        yield return new WaitForSeconds(MessageLogWaitTime);
    }

    public IEnumerator EffectMessage(string message)
    {
        Message(message);
        yield return new WaitForSeconds(EffectMessageWaitTime);
    }

    public void PlaySeDamage(CharacterBase? target, bool isCritical) => this.Play(target switch
    {
        Enemy when isCritical => SoundEffects.EnemyCriticalDamage,
        Enemy => SoundEffects.EnemyDamage,
        _ => SoundEffects.PlayerDamage,
    });

    /// <summary>Starts all routines in their order, ends with the last, and fails with the first failure.</summary>
    public IEnumerator Parallel(params IEnumerator[] routines)
    {
        var wrappers = Array.ConvertAll(routines, routine => new CoroutineWrapper(routine, this));
        yield return CoroutineWrapper.WaitAll(wrappers);
    }
}
