using GeneratedCommon.Api;
using GeneratedCommon.Serialization.Binary;
using ApplicationException = GeneratedCommon.Api.ApplicationException;

namespace PvCommon.Tests.Network;

public sealed class ApplicationErrorTests
{
    [Fact]
    public async Task AnErrorResponseComesBackAsItsException()
    {
        var handler = new DefaultApplicationErrorHandler(MessagePackSerializerFactory.Instance, null);
        var error = new ApplicationError(ApplicationErrorType.Update, "Too old", 2);
        using MemoryStream body = new(), sameBody = new();
        handler.Serialize(error, body);
        await DefaultApplicationErrorHandler.SerializeAsync(error, MessagePackSerializerFactory.Instance, sameBody);

        Assert.Equal(body.ToArray(), sameBody.ToArray());
        Assert.True(handler.HasError(body.ToArray()));
        var exception = Assert.IsType<ApplicationException>(handler.ToException(body.ToArray()));
        Assert.Equal((ApplicationErrorType.Update, "Too old"), (exception.Type, exception.Message));
        Assert.False(handler.HasError([0, 0, 0, 1]));
        Assert.False(handler.HasError([0, 0, 0]));
        Assert.False(await handler.ConfirmRetryAsync(new ConfirmRetryArg(exception, "/", "", 1)));
    }

    [Fact]
    public void AnAggregateIsOnlyWhatAllItsMembersAre()
    {
        Exception retry = new ApplicationException(ApplicationErrorType.Retry), none = new ApplicationException(ApplicationErrorType.None);
        (Exception? Exception, bool IsTimeout, bool IsErrorNone)[] cases =
        [
            (null, false, false),
            (new NetworkClientException("", null, canRetry: true), true, false),
            (new HttpClientException(), false, false),
            (new AggregateException(new TimeoutException(), new AggregateException(retry)), true, false),
            (new AggregateException(retry, none), false, false),
            (new AggregateException(none, none), false, true),
        ];

        Assert.All(cases, static c => Assert.Equal((c.IsTimeout, c.IsErrorNone), (c.Exception.IsTimeout(), c.Exception.IsErrorNone())));
    }

    [Fact]
    public void EachCauseIsToldUnderItsOutermostException()
    {
        var known = new ApplicationException(ApplicationErrorType.Logout, "A", new IOException("B", new FormatException("C")));
        var all = new AggregateException(known, new IOException("disk"), new FormatException("ignored"));

        var infos = ApplicationExceptionInfo.Create(
            all, static exception => new ApplicationError(exception is IOException ? ApplicationErrorType.None : 0, "Full")).ToArray();

        Assert.Equal([(ApplicationErrorType.Logout, "A"), (ApplicationErrorType.None, "Full")], infos.Select(static info => (info.Type, info.Message)));
        Assert.Equal($"C\nB\nA\n{all.Message}\n", infos[0].OriginalMessage);
        Assert.StartsWith($"C\nB\nA\n{Environment.NewLine}* FormatException\n", known.Error.Message);
    }
}
