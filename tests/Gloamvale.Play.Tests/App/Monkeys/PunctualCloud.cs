using Pelvane.Gloamvale;
using PvCommon;

namespace Gloamvale.Play.Tests.App.Monkeys;

/// <summary>The backup's slot, which answers after the same number of frames however busy the machine is.</summary>
internal sealed class PunctualCloud(ICloudStorage slot) : ICloudStorage
{
    private const int Frames = 20;

    public Task<CloudStorageRequestStatus> Write(byte[] data) => AnswerAsync(() => slot.Write(data));

    public Task<CloudStorageReadResult> Read() => AnswerAsync(slot.Read);

    public Task<CloudStorageRequestStatus> Delete() => AnswerAsync(slot.Delete);

    private static async Task<T> AnswerAsync<T>(Func<Task<T>> request)
    {
        var answer = Task.Run(request).GetAwaiter().GetResult();
        await TaskHelper.DelayFrame(Frames);
        return answer;
    }
}
