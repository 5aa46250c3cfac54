using System.Collections;

namespace InGame;

/// <content>Words, sounds and waits that acts and skills share.</content>
public sealed partial class MainSystem
{
    public void Message(string message) =>
        throw new NotImplementedException();

    public void MessageFormat(string format, params object?[] args) =>
        throw new NotImplementedException();

    public IEnumerator MessageWithWait(string message) =>
        throw new NotImplementedException();

    public IEnumerator MessageFormatWithWait(string format, params object?[] args) =>
        throw new NotImplementedException();

    public IEnumerator EffectMessage(string message) =>
        throw new NotImplementedException();

    public void PlaySeDamage(CharacterBase? target, bool isCritical) =>
        throw new NotImplementedException();

    /// <summary>Starts all routines now, in their order, and ends with the last.</summary>
    public IEnumerator Parallel(params IEnumerator[] routines) =>
        throw new NotImplementedException();
}
