using PvCommon.UI.Controls;

namespace Pelvane.Gloamvale;

public static class DramaConsumerExtensions
{
    public static Task PlayDrama(this IDramaConsumer consumer, DramaCategory dramaCategory, int id, CancellationToken ct) =>
        consumer.PlayDrama(dramaCategory, id, null, ct);

    /// <summary>Plays a story scene, and afterwards the music that played before.</summary>
    public static async Task PlayDrama(this IDramaConsumer consumer, DramaCategory dramaCategory, int id, int? characterMasterId, CancellationToken ct)
    {
        var listener = consumer as IAudioConsumer;
        var bgm = listener?.GetCurrentBgm();
        try
        {
            await consumer.RequireDataBagValue<DramaManager>().Play(dramaCategory, id, characterMasterId, ct);
        }
        finally
        {
            listener?.Play(bgm);
        }
    }
}
