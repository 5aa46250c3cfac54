using Quarn;

namespace Gloamvale.Content.Pictures.Sheets;

/// <summary>Collects the keys of one clip and keeps only those that change something.</summary>
internal sealed class TrackList
{
    private readonly Dictionary<(int Part, KinemoraChannel Channel, bool Jumps), SortedDictionary<int, float>> _keys = [];

    public void Set(int part, KinemoraChannel channel, int frame, float value, bool jumps = true)
    {
        if (!_keys.TryGetValue((part, channel, jumps), out var keys))
        {
            _keys[(part, channel, jumps)] = keys = [];
        }

        keys[frame] = MathF.Round(value, 3);
    }

    public KinemoraTrack[] ToTracks() =>
        [.. from entry in _keys
            let keys = Needed(entry.Value, entry.Key.Jumps)
            where keys.Count > 1 || keys[0].Value != Neutral(entry.Key.Channel)
            select new KinemoraTrack(entry.Key.Part, entry.Key.Channel, [.. keys.Select(key => key.Key)], [.. keys.Select(key => key.Value)], entry.Key.Jumps)];

    private static List<KeyValuePair<int, float>> Needed(SortedDictionary<int, float> keys, bool jumps)
    {
        var all = keys.ToList();
        return [.. all.Where((key, i) => i == 0
            || key.Value != all[i - 1].Value
            || (!jumps && i + 1 < all.Count && key.Value != all[i + 1].Value))];
    }

    private static float Neutral(KinemoraChannel channel) => channel switch
    {
        KinemoraChannel.ScaleX or KinemoraChannel.ScaleY or KinemoraChannel.Opacity => 1,
        KinemoraChannel.Cell => -1,
        KinemoraChannel.Order or KinemoraChannel.Play => float.NaN,
        _ => 0,
    };
}
