namespace Gloamvale.Content.Sounds.Instruments;

internal interface IInstrument
{
    /// <summary>Whether each ear hears a take of its own, as with a group of players.</summary>
    bool IsWide => false;

    float[] Play(Tone tone);
}
