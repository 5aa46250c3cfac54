/*
 * Joins the table calls, message channel and startup calls that InitApi implements.
 */
using GeneratedCommon.Api;

namespace Pelvane.Gloamvale;

public interface IInitApi : IMasterApi, IMessageChannel, IStartupApi;
